using System.Text.RegularExpressions;

namespace Tarvenor.Proto.Generator.Files;

/// <summary>Splits the text of a .proto file into tokens. The last token marks the end of the file.</summary>
static class Tokenizer
{
    public const string End = "\0";

    static readonly Regex s_piece = new(@"\G(?:(?<space>\s+)|(?<comment>//.*)|(?<token>""(?:[^""\\\n]|\\.)*""|-?[0-9][\w.+]*|[\w.]+|[{}\[\]();=,]))");

    public static List<Token> Read(string text)
    {
        var tokens = new List<Token>();
        var above = new List<string>();
        string[] lines = text.Replace("\r", "").Split('\n');
        for (int line = 0; line < lines.Length; line++)
        {
            int found = tokens.Count;
            bool isComment = false;
            for (int column = 0; column < lines[line].Length;)
            {
                var piece = s_piece.Match(lines[line], column);
                if (!piece.Success) throw new SyntaxException(new(line, column), $"\"{lines[line][column]}\" is not expected here");
                if (piece.Groups["token"].Success)
                {
                    tokens.Add(new(piece.Value, new(line, column), string.Join("\n", above)));
                    above.Clear();
                }
                else if (piece.Groups["comment"].Success)
                {
                    string comment = piece.Value.Substring(2).Trim();
                    isComment = tokens.Count == found;
                    if (isComment) above.Add(comment);
                    else tokens[tokens.Count - 1].CommentBehind = comment;
                }
                column += piece.Length;
            }
            if (tokens.Count == found && !isComment) above.Clear();      // an empty line separates a comment from the next declaration
        }
        tokens.Add(new(End, new(lines.Length - 1, 0), ""));
        return tokens;
    }
}
