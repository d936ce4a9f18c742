namespace Tarvenor.Proto.Generator.Files;

/// <summary>Stops the parsing of a file at its first error.</summary>
sealed class SyntaxException(Place place, string message) : Exception(message)
{
    public Place Place { get; } = place;
}
