namespace Tarvenor.Proto.Generator.Files;

/// A word, number, quoted text or sign, with the comment lines right above it and the comment behind it on its line.
sealed class Token(string text, Place place, string commentAbove)
{
    public string Text => text;
    public Place Place => place;
    public string CommentAbove => commentAbove;
    public string CommentBehind { get; set; } = "";

    public bool IsName => char.IsLetter(text[0]) || text[0] == '_';
}
