namespace Tarvenor.Ui.Screens.Troops;

/// <summary>The controls of the training page that are shown or hidden, depending on what restricts the order.</summary>
[Flags]
public enum TrainingControls
{
    None = 0,
    /// <summary>The amount, the costs and the button that trains at once.</summary>
    Offer = 1,
    Train = 2,
    GetResources = 4,
    SpeedUpOther = 8,
    GoToTemple = 16,
}
