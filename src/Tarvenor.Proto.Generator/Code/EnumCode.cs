using Tarvenor.Proto.Generator.Types;

namespace Tarvenor.Proto.Generator.Code;

/// <summary>Generates an enum, and a class that checks for declared values.</summary>
static class EnumCode
{
    public static string Write(EnumType type)
    {
        var code = Snippets.Begin(type.Source, type.Namespace).Comment(type.Comment).Append($"public enum {type.Name}\n{{\n");
        foreach (var value in type.Values) code.Comment(value.Comment, "    ").Append($"    {value.Name} = {value.Number},\n");
        return code.Append($$"""
            }

            static class {{type.Name}}Wire
            {
                internal static {{type.Name}} Read(ref WireReader reader)
                {
                    int value = reader.ReadInt32();
                    return IsDeclared(value) ? ({{type.Name}})value : throw WireException.UndeclaredOnReading<{{type.Name}}>(value);
                }

                internal static void Write(ref WireWriter writer, int number, {{type.Name}} value)
                {
                    if (!IsDeclared((int)value)) throw WireException.UndeclaredOnWriting<{{type.Name}}>((int)value);
                    writer.WriteInt32(number, (int)value);
                }

                static bool IsDeclared(int value) => value is {{string.Join(" or ", Ranges(type))}};
            }

            """).ToString();
    }

    static IEnumerable<string> Ranges(EnumType type)
    {
        var numbers = type.Values.Select(value => value.Number).Distinct().OrderBy(number => number).ToArray();
        for (int first = 0, last; first < numbers.Length; first = last + 1)
        {
            last = first;
            while (last + 1 < numbers.Length && numbers[last + 1] == numbers[last] + 1) last++;
            yield return first == last ? $"{numbers[first]}" : $">= {numbers[first]} and <= {numbers[last]}";
        }
    }
}
