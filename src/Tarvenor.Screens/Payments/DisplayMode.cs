namespace Tarvenor.Ui.Screens.Payments;

/// <summary>How much an offer's card displays.</summary>
public enum DisplayMode
{
    Invalid = 0,
    Default = 1,
    /// <summary>The card fills the list and shows all extras.</summary>
    Detail = 2,
    /// <summary>Adds a line below the card, which separates it from the offers without a picture.</summary>
    WithSeparator = 3,
    NoImage = 4,
}
