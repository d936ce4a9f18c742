namespace Tarvenor.Engine;

/// The allowed input of a text field.
public enum ContentType
{
    Standard,
    /// Digits with an optional minus sign.
    IntegerNumber,
    /// Displayed as dots, and never copied to the clipboard.
    Password,
}
