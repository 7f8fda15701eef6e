"""Turns data/tables/*.schema into C++: make_tables.py FOLDER_OF_SCHEMAS FOLDER_FOR_CODE

For each table a header with its row, store and list; for each schema file one source; and the
registry's list of them all. data/README.md explains the schemas.
"""
import sys
from dataclasses import dataclass, field
from pathlib import Path

TYPES = {"int": ("std::int64_t", "0", "Integer"), "float": ("float", "0", "Float"), "text": ("std::string", "", "Text")}
ARGUMENTS = {"int": "std::int64_t", "float": "float", "text": "std::string_view"}


@dataclass
class Column:
    name: str
    type: str
    refers_to: str = ""
    may_hold_others: bool = False
    comment: str = ""
    start: str = ""  # as C++ writes it


@dataclass
class Table:
    name: str
    family: str
    saved: bool
    keyed_by_text: bool
    place: str
    comment: str = ""
    columns: list = field(default_factory=list)
    rows: list = field(default_factory=list)


def fail(place, text):
    sys.exit(f"{place}: error: {text}")


def start_value(type, text, place):
    if type == "text":
        return f'"{text}"'
    try:
        return str(int(text) if type == "int" else float(text))
    except ValueError:
        fail(place, f"{text} is no {type}")


def read(path):
    tables = []
    comments = []
    for number, line in enumerate(path.read_text(encoding="utf-8").splitlines(), 1):
        place = f"{path}:{number}"
        code, _, comment = line.partition("#")
        words, comment = code.split(), comment.strip()
        if not words:
            comments = comments + [comment] if comment else []
            continue
        if words[0] == "table":
            kind = " ".join(words[2:])
            if kind not in ("saved", "static", "static keyed by text"):
                fail(place, "expected 'table NAME saved', 'static' or 'static keyed by text'")
            tables.append(Table(words[1], path.stem, kind == "saved", kind.endswith("text"), place,
                                " ".join(comments + [comment]).strip()))
        elif not tables:
            fail(place, "a column before the first table")
        elif words[0] == "rows":
            if not tables[-1].keyed_by_text:
                fail(place, "only tables keyed by text have named rows")
            tables[-1].rows += words[1:]
        elif words[0] == "Id":
            if tables[-1].columns:
                fail(place, "Id comes first")
            if len(words) not in (1, 3) or words[1:2] not in ([], ["->"]):
                fail(place, "expected 'Id', and perhaps '-> TABLE'")
            tables[-1].columns.append(Column("Id", "text" if tables[-1].keyed_by_text else "id",
                                             "".join(words[2:]), comment=comment))
        else:
            start = ""
            if words[-2:-1] == ["="] and words[1] in TYPES:
                start = start_value(words[1], words[-1], place)
                words = words[:-2]
            if len(words) not in (2, 4) or words[1] not in TYPES or words[2:3] not in ([], ["->"], ["->?"]):
                fail(place, "expected 'NAME int|float|text', and perhaps '-> TABLE' and '= VALUE'")
            if not tables[-1].columns:
                fail(place, "the first column of a table is Id")
            if any(c.name == words[0] for c in tables[-1].columns):
                fail(place, f"a second column {words[0]}")
            tables[-1].columns.append(Column(words[0], words[1], words[3] if len(words) == 4 else "",
                                             words[2:3] == ["->?"], comment, start or TYPES[words[1]][1]))
        comments = []
    return tables


def check(tables):
    names = {t.name: t for t in tables}
    for table in tables:
        if names[table.name] is not table:
            fail(table.place, f"table {table.name} stands twice")
        if not table.columns:
            fail(table.place, f"table {table.name} has no columns")
        if len(table.columns) > 100:
            fail(table.place, f"table {table.name} has more than 100 columns")
        for column in table.columns:
            target, _, named = column.refers_to.partition(".")
            if not target or target == "texts":
                continue
            if target not in names or named and all(c.name != named for c in names[target].columns):
                fail(table.place, f"{table.name}.{column.name} refers to {column.refers_to}, which isn't there")


def header(table):
    name = table.name
    out = [f"// Generated from data/tables/{table.family}.schema; don't edit.", "#pragma once",
           '#include "data/Store.h"', "", "namespace DAO {", "", f"class {name}DAO;", ""]
    if table.comment:
        out.append(f"// {table.comment}")
    out += [f"struct {name} : DAOData {{",
            f'    static constexpr const char* tableName = "{name}";',
            f"    static constexpr bool isReadOnly = {'false' if table.saved else 'true'};",
            f"    static constexpr bool isKeyedByText = {'true' if table.keyed_by_text else 'false'};",
            "    static const TableLayout& layout();",
            f"    static {name}DAO& Table();", ""]
    for c in table.columns:
        kind = "RowId" if c.type == "id" else TYPES[c.type][0]
        start = f" = {c.start}" if c.start else ""
        notes = " ".join(filter(None, [f"-> {c.refers_to}" if c.refers_to else "", c.comment]))
        out.append(f"    {kind} {c.name}{start};" + (f"  // {notes}" if notes else ""))
    out += ["};", "", f"class {name}DAO : public Store<{name}> {{", "public:"]
    for number, c in enumerate(table.columns):
        if number:
            argument = f"({ARGUMENTS[c.type]} value) const"
            out.append(f"    Found getBy{c.name}{argument} {{ return one(first({number}, value)); }}")
            out.append(f"    template <class Row = {name}>")  # compiled only where it is called
            out.append(f"    List<Row> fillBy{c.name}{argument} {{ return List<Row>(all({number}, value)); }}")
    if table.rows:
        out += ["", "    // The named rows."]
        out += [f"    Found {row};" for row in table.rows]
        out += ["", "protected:", "    void findNamedRows() override;"]
    out += ["};", "", f"using {name}s = List<{name}>;", "", "}  // namespace DAO", ""]
    return "\n".join(out)


def source(family, tables):
    out = [f"// Generated from data/tables/{family}.schema; don't edit.",
           *(f'#include "data/tables/{t.name}.h"' for t in tables), '#include "data/DAOExcel.h"', "",
           "#include <cstddef>", "", '#pragma clang diagnostic ignored "-Winvalid-offsetof"', "", "namespace DAO {"]
    for t in tables:
        out += ["", f"static constexpr Column columnsOf{t.name}[] = {{"]
        for c in t.columns:
            kind = "Id" if c.type == "id" else TYPES[c.type][2]
            refers = f'"{c.refers_to}"' if c.refers_to else "nullptr"
            out.append(f'    {{"{c.name}", ColumnKind::{kind}, offsetof({t.name}, {c.name}), {refers}, '
                       f"{'true' if c.may_hold_others else 'false'}}},")
        work = f"RowWork<{t.name}>"
        named = f"{{namesOf{t.name}, {len(t.rows)}}}" if t.rows else "{}"
        if t.rows:
            out += ["};", f"static constexpr const char* namesOf{t.name}[] = {{"] + [f'    "{row}",' for row in t.rows]
        out += ["};", "namespace layouts {",
                f'extern constexpr TableLayout {t.name}{{"{t.name}", {"false" if t.saved else "true"}, '
                f'{"true" if t.keyed_by_text else "false"}, {{columnsOf{t.name}, {len(t.columns)}}}, {named}, sizeof(DAO::{t.name}),',
                f"    DAO::{work.replace('<', '<DAO::')}::construct, DAO::{work.replace('<', '<DAO::')}::copy, "
                f"DAO::{work.replace('<', '<DAO::')}::destroy,",
                f"    []() -> TableStore* {{ return DAOExcel::{t.name}; }},",
                f"    []() -> TableStore* {{ return DAOExcel::{t.name} = new {t.name}DAO; }},",
                f"    []() {{ DAOExcel::{t.name} = nullptr; }}}};", "}",
                f"const TableLayout& {t.name}::layout() {{ return layouts::{t.name}; }}",
                f"{t.name}DAO& {t.name}::Table() {{ return *DAOExcel::{t.name}; }}"]
        if t.rows:
            out += [f"void {t.name}DAO::findNamedRows() {{"]
            out += [f'    {row} = getByid("{row}");' for row in t.rows]
            out += ["}"]
    out += ["", "}  // namespace DAO", ""]
    return "\n".join(out)


def registry(tables):
    """The members of the registry, and its list of layouts."""
    members = ["// Generated from data/tables/*.schema; don't edit.", "#pragma once", '#include "data/Link.h"', "",
               "namespace DAO {", "", *(f"class {t.name}DAO;" for t in tables), "",
               "// One store for each table, named like the table.", "struct TableMembers {",
               *(f"    static Link<{t.name}DAO> {t.name};" for t in tables), "};", "",
               f"inline constexpr int tableCount = {len(tables)};", "", "}  // namespace DAO", ""]
    listing = ["// Generated from data/tables/*.schema; don't edit.", '#include "data/DAOExcel.h"',
               '#include "data/TableLayout.h"', "", "namespace DAO {", "",
               *(f"Link<{t.name}DAO> TableMembers::{t.name};" for t in tables), "", "namespace layouts {",
               *(f"extern const TableLayout {t.name};" for t in tables), "}", "",
               "const std::array<const TableLayout*, tableCount> DAOExcel::layouts = {",
               *(f"    &layouts::{t.name}," for t in tables), "};", "", "}  // namespace DAO", ""]
    return "\n".join(members), "\n".join(listing)


def main():
    schemas, target = Path(sys.argv[1]), Path(sys.argv[2])
    families = {path.stem: read(path) for path in sorted(schemas.glob("*.schema"))}
    # Design tables first, then those of a save, each by name: saves are written in this order.
    tables = sorted((t for family in families.values() for t in family), key=lambda t: (t.saved, t.name))
    check(tables)

    files = {f"data/tables/{t.name}.h": header(t) for t in tables}
    files |= {f"data/tables/{family}.cpp": source(family, found) for family, found in families.items() if found}
    files["data/tables/TableMembers.h"], files["data/tables/TableMembers.cpp"] = registry(tables)
    for old in target.rglob("*.*"):
        if str(old.relative_to(target)) not in files:
            old.unlink()
    for name, text in files.items():
        path = target / name
        if not path.exists() or path.read_text(encoding="utf-8") != text:  # what stays the same isn't rebuilt
            path.parent.mkdir(parents=True, exist_ok=True)
            path.write_text(text, encoding="utf-8")


main()
