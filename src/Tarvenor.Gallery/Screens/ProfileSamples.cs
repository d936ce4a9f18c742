/*
 * Shows the player's own profile and that of a neighbour, told apart by the selected player id.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Alliances;
using Tarvenor.Gallery.Samples.Data;
using Tarvenor.Model.Players;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Profiles;

namespace Tarvenor.Gallery.Screens;

/// <summary>The player's own profile.</summary>
[Preview("Dialog.PlayerProfile")]
sealed class OwnProfileSample : WindowSample<PlayerProfileScene>
{
    protected override void Choose()
    {
        SampleMembership.Join(Context.Root!.Binder, leads: false);
        // Changes the player info that the model already holds, so it must be loaded before this
        // sample runs.
        var player = Get<PlayerModel>().PlayerInfo!;
        (player.vipLevel, player.vipPoints) = (2, 260);
        // The value -1 selects the player's own profile instead of looking up another one.
        UiView.SelectionModel.SelectedPlayerId = -1;
    }
}

[SceneBuilder("Dialog.PlayerProfile.Other")]
sealed class OtherProfileSample : WindowSample<PlayerProfileScene>
{
    protected override void Choose() => UiView.SelectionModel.SelectedPlayerId = SampleProfileService.NEIGHBOUR;
}
