namespace Tarvenor.Engine;

/// <summary>The allowed input of a text field.</summary>
public enum ContentType
{
    Standard,
    /// <summary>Digits with an optional minus sign.</summary>
    IntegerNumber,
    /// <summary>Displayed as dots, and never copied to the clipboard.</summary>
    Password,
}
