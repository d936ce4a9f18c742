namespace Tarvenor.Proto.Generator.Files;

/// A zero-based position in a file.
readonly record struct Place(int Line, int Column);
