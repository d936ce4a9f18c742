namespace Tarvenor.Vocabulary.Converters;

/// <summary>Turns the enumerations of the messages into those of the screens and back. Every input has a result: what has no partner gives the default.
/// Whole ranges share their numbers with the wire; the rest stands in tables.</summary>
public static partial class UiEnumHelper
{
    static bool IsWithin(int value, int first, int last) => value >= first && value <= last;
}
