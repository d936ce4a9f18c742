/*
 * Sets up the teleport card: a head with the title and a warning, and below it a group with one
 * offer for the unlimited teleport and one for the alliance teleport. UiTeleportDialog receives
 * the parts, fills in the texts and decides which of them are visible.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Widgets.Places;

namespace Tarvenor.Ui.Screens.Teleports;

/// <summary>Builds the card that moves the city to the selected tile.</summary>
[SceneBuilder("Dialog.Teleport")]
sealed class TeleportScene : DialogScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        screen.Add<UiSelectionAboveCard>();
        var card = screen.MapCard();
        card.Get<VerticalLayout>()!.Spacing = Theme.Tight;
        var head = card.Column(0, name: "Head");
        head.Text(UiTextTools.Localize("base.title.Teleport"), Theme.Subtitle, name: "Title");
        screen.Add<UiTeleportDialog>(view =>
        {
            view.m_teleportWarning = head.Text("", Theme.Small.In(Theme.Warning), name: "Battleground");
            view.m_itemTeleportGroup = card.Column(Theme.Tight, name: "Items");
            view.m_advanced = TeleportOffer.Build(view.m_itemTeleportGroup, UiItemEffectType.UnlimitedTeleport);
            view.m_alliance = TeleportOffer.Build(view.m_itemTeleportGroup, UiItemEffectType.AllianceTeleport);
            // These go into the alliance offer's own button column, where they can take the place
            // of its use and buy buttons when an obstacle hides those. The offer must be built
            // first.
            view.m_allianceGotoButton = CardFrame.Button(view.m_alliance.m_buttons, ButtonKind.LightBlue, "base.ui.GOTO_BUILDING");
            view.m_joinAllianceButton = CardFrame.Button(view.m_alliance.m_buttons, ButtonKind.LightBlue, "base.map.join_alliance");
            view.m_navigator = screen.Add<UiCoordinatesNavigator>();
        });
    }
}
