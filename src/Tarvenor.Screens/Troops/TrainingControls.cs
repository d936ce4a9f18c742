namespace Tarvenor.Ui.Screens.Troops;

/// The controls of the training page that are shown or hidden, depending on what restricts the order.
[Flags]
public enum TrainingControls
{
    None = 0,
    /// The amount, the costs and the button that trains at once.
    Offer = 1,
    Train = 2,
    GetResources = 4,
    SpeedUpOther = 8,
    GoToTemple = 16,
}
