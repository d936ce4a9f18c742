namespace Tarvenor.Ui.Screens.Marches;

/// <summary>What the place or player beside a march is to it.</summary>
public enum UiMarchesDestinationLabel
{
    Destination = 0,
    Location = 1,
    Attacker = 2,
    Partner = 3,
}
