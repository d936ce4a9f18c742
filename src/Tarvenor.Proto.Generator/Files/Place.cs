namespace Tarvenor.Proto.Generator.Files;

/// <summary>A zero-based position in a file.</summary>
readonly record struct Place(int Line, int Column);
