namespace Tarvenor.Ui.Framework.Pictures;

/// The meaning of a button's counter badge, which determines its look.
public enum CounterStyle
{
    Default = 0,
    Alliance = 1,
    /// There is something to claim.
    Claimable = 2,
}
