/*
 * Builds the map card of the throne from the common card frame and hands its parts to
 * UiThroneWarsLocationInfoDialog. The texts for the alliance and the war start empty, and so do
 * the labels of the two action buttons, which take theirs from a view model.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Screens.AllianceBuildings.Widgets;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Thrones;

/// <summary>Builds the throne's card on the map.</summary>
[SceneBuilder("Dialog.ThroneWarsLocationInfo")]
sealed class ThroneCardScene : DialogScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        var card = CardFrame.Build(screen);
        card.Picture.Icon("other/military_might", CardFrame.PICTURE);
        screen.Add<UiThroneWarsLocationInfoDialog>(view =>
        {
            view.m_throneWarsLocationInfoButton = card.Tools.Tool(Sign.Crown, ButtonKind.LightBlue).Add<UiButton>();
            view.m_locationName = card.Title();
            view.m_allianceName = card.Body.Text("", Theme.Strong, name: "Alliance");
            view.m_warText = card.Body.Lines("", Theme.Strong, most: 2, name: "War");
            view.m_hintText = card.Hint();
            // Two buttons match the most that ThroneWarsLocationViewModelProvider passes: attack
            // and spy for outsiders, a single one for allies.
            view.m_buttonsComponent = card.Buttons.Add<UiPointOfInterestViewModelDrivenInfoButtons>(b =>
                b.m_actionButtons = [card.Button(ButtonKind.LightBlue, ""), card.Button(ButtonKind.Green, "")]);
            view.m_allianceInfoButton = card.Button(ButtonKind.LightBlue, "base.alliances.alliance");
        });
    }
}
