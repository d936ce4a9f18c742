namespace Tarvenor.Proto.Generator.Files;

/// Stops the parsing of a file at its first error.
sealed class SyntaxException(Place place, string message) : Exception(message)
{
    public Place Place { get; } = place;
}
