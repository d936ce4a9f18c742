namespace Tarvenor.Ui.Screens.Payments;

/// How much an offer's card displays.
public enum DisplayMode
{
    Invalid = 0,
    Default = 1,
    /// The card fills the list and shows all extras.
    Detail = 2,
    /// Adds a line below the card, which separates it from the offers without a picture.
    WithSeparator = 3,
    NoImage = 4,
}
