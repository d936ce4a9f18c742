/*
 * Stores the requested player id in the selection model, then opens the profile dialog and closes
 * the others.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Profiles;

/// <summary>Opens the profile dialog for a player id.</summary>
public sealed class OpenPlayerProfileByIdCommand : Command
{
    [Inject] public int ProfileId { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }

    public override void Execute()
    {
        SelectionModel.SelectedPlayerId = ProfileId;
        // Replaces a name left by OpenPlayerProfileByNameCommand, which could belong to another
        // player.
        SelectionModel.SelectedPlayerProfileNickName = "";
        DialogType.PlayerProfile.OpenDialog(closeOthers: true);
    }
}
