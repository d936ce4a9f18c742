using System.Globalization;

namespace Tarvenor.Proto.Generator.Files;

/// <summary>Parses the subset of proto2 that the messages use: flat messages and enums, without groups, maps, extensions and services.</summary>
sealed class Parser
{
    const int MAX_FIELD_NUMBER = (1 << 29) - 1;

    readonly List<Token> _tokens;
    int _next;

    Parser(List<Token> tokens) => _tokens = tokens;

    public static ProtoFile Parse(string path, string text)
    {
        try
        {
            return new Parser(Tokenizer.Read(text)).ParseFile(path);
        }
        catch (SyntaxException error)
        {
            return new(path, "", "", new([]), new([]), new([]), new Problem(path, error.Place, error.Message));
        }
    }

    ProtoFile ParseFile(string path)
    {
        string package = "", ns = "";
        var imports = new List<string>();
        var messages = new List<ProtoMessage>();
        var enums = new List<ProtoEnum>();
        while (Peek.Text != Tokenizer.End)
        {
            var start = Take();
            switch (start.Text)
            {
                case "syntax":
                    Expect("=");
                    if (Peek.Text != "\"proto2\"") throw Unexpected(Peek, "\"proto2\"");
                    Take();
                    Expect(";");
                    break;
                case "package": package = TakeName().Text; Expect(";"); break;
                case "import": imports.Add(TakeQuoted()); Expect(";"); break;
                case "option":
                    string option = TakeName().Text;
                    Expect("=");
                    if (option == "csharp_namespace") ns = TakeQuoted(); else Take();
                    Expect(";");
                    break;
                case "message": messages.Add(ParseMessage(start)); break;
                case "enum": enums.Add(ParseEnum(start)); break;
                default: throw Unexpected(start, "message or enum");
            }
        }
        if (package == "" || ns == "") throw new SyntaxException(default, "The file names no package or no option csharp_namespace");
        return new(path, package, ns, new(imports), new(messages), new(enums), null);
    }

    ProtoMessage ParseMessage(Token start)
    {
        var name = TakeName();
        var fields = new List<ProtoField>();
        var numbers = new NumberGuard();
        Expect("{");
        while (!Accept("}"))
        {
            var label = Take();
            if (label.Text == "reserved") { ParseReserved(numbers); continue; }
            if (label.Text is not ("optional" or "required" or "repeated")) throw Unexpected(label, "optional, required or repeated");
            string type = TakeName().Text;
            var field = TakeName();
            Expect("=");
            int number = TakeNumber(numbers, field);
            if (number is < 1 or > MAX_FIELD_NUMBER) throw new SyntaxException(field.Place, $"{number} cannot be the number of a field");
            string? standard = Accept("[") ? ParseDefault() : null;
            fields.Add(new(label.Text, type, field.Text, number, standard, EndOfStatement(label), field.Place));
        }
        return new(name.Text, start.CommentAbove, name.Place, new(fields));
    }

    ProtoEnum ParseEnum(Token start)
    {
        var name = TakeName();
        var values = new List<ProtoEnumValue>();
        var numbers = new NumberGuard();
        Expect("{");
        while (!Accept("}"))
        {
            var value = TakeName();
            if (value.Text == "reserved") { ParseReserved(numbers); continue; }
            Expect("=");
            values.Add(new(value.Text, TakeNumber(numbers, value), EndOfStatement(value)));
        }
        if (values.Count == 0) throw new SyntaxException(name.Place, $"{name.Text} has no value");
        return new(name.Text, start.CommentAbove, name.Place, new(values));
    }

    void ParseReserved(NumberGuard numbers)
    {
        do
        {
            int first = TakeNumber();
            numbers.Reserve(first, !Accept("to") ? first : Accept("max") ? int.MaxValue : TakeNumber());
        }
        while (Accept(","));
        Expect(";");
    }

    string ParseDefault()
    {
        Expect("default");
        Expect("=");
        string value = Take().Text;
        Expect("]");
        return value;
    }

    /// <summary>The comment of a field or value is above it, or after it on the same line.</summary>
    string EndOfStatement(Token start)
    {
        string behind = Expect(";").CommentBehind;
        return start.CommentAbove != "" && behind != "" ? start.CommentAbove + "\n" + behind : start.CommentAbove + behind;
    }

    int TakeNumber(NumberGuard numbers, Token owner)
    {
        int number = TakeNumber();
        if (numbers.Use(number, owner.Text) is { } complaint) throw new SyntaxException(owner.Place, complaint);
        return number;
    }

    int TakeNumber()
    {
        var token = Take();
        return int.TryParse(token.Text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number)
            ? number
            : throw Unexpected(token, "a number");
    }

    string TakeQuoted()
    {
        var token = Take();
        return token.Text[0] == '"' ? token.Text.Trim('"') : throw Unexpected(token, "a text in quotes");
    }

    Token TakeName() => Peek.IsName ? Take() : throw Unexpected(Peek, "a name");

    Token Expect(string text) => Peek.Text == text ? Take() : throw Unexpected(Peek, text);

    bool Accept(string text)
    {
        if (Peek.Text != text) return false;
        Take();
        return true;
    }

    Token Peek => _tokens[_next];

    Token Take() => Peek.Text == Tokenizer.End ? throw Unexpected(Peek, "more") : _tokens[_next++];

    static SyntaxException Unexpected(Token token, string wanted) =>
        new(token.Place, $"{(token.Text == Tokenizer.End ? "The file ends" : $"\"{token.Text.Trim('"')}\" stands")} where {wanted} is expected");
}
