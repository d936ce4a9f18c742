namespace Tarvenor.Ui.Screens.Payments;

/// How much an offer's card shows.
public enum DisplayMode
{
    Invalid = 0,
    Default = 1,
    /// Fills the list and shows all extras.
    Detail = 2,
    /// With a line below that sets it apart from the offers without picture.
    WithSeparator = 3,
    NoImage = 4,
}
