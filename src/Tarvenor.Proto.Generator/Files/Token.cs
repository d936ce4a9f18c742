namespace Tarvenor.Proto.Generator.Files;

/// <summary>A token of a .proto file, with the comment lines directly above it and the comment after it on the same line.</summary>
sealed class Token(string text, Place place, string commentAbove)
{
    public string Text => text;
    public Place Place => place;
    public string CommentAbove => commentAbove;
    public string CommentBehind { get; set; } = "";

    public bool IsName => char.IsLetter(text[0]) || text[0] == '_';
}
