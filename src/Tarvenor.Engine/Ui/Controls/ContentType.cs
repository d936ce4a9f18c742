namespace Tarvenor.Engine;

/// What a text field takes.
public enum ContentType
{
    Standard,
    /// Digits, and a minus in front.
    IntegerNumber,
    /// Shown as dots, and never copied.
    Password,
}
