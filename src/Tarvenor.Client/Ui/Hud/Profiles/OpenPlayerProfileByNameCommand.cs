/*
 * Stores the requested player name in the selection model, then opens the profile dialog and
 * closes the others.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Profiles;

/// <summary>Opens the profile dialog for a player name.</summary>
public sealed class OpenPlayerProfileByNameCommand : Command
{
    [Inject] public string ProfileNickName { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }

    public override void Execute()
    {
        // Replaces an id left by OpenPlayerProfileByIdCommand, which could belong to another
        // player.
        SelectionModel.SelectedPlayerId = -1;
        SelectionModel.SelectedPlayerProfileNickName = ProfileNickName;
        DialogType.PlayerProfile.OpenDialog(closeOthers: true);
    }
}
