using Tarvenor.Model.MarchSetups;
using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.MarchSetups;

/// <summary>The army that the player has chosen himself. The way back from another screen, such as the inventory for stamina, leads to it.</summary>
/// <param name="PresetId">-1 if it is none of the presets.</param>
sealed record ChosenArmy(ArmySetupData Army, int PresetId) : IDialogContext;
