/*
 * Puts together the map card of an alliance building and hands its widgets to
 * UiAllianceBuildingInfoDialog. CardFrame supplies the common frame, and the extension methods of
 * AllianceBuildingParts supply the status, timer, progress, invasion and gathering widgets. Most
 * texts start empty, since only the dialog knows the building.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Screens.AllianceBuildings.Widgets;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Loops;

namespace Tarvenor.Ui.Screens.AllianceBuildings;

/// <summary>Builds the card of an alliance building on the map.</summary>
[SceneBuilder("Dialog.AllianceBuildingInfo")]
sealed class AllianceBuildingCardScene : DialogScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        var card = CardFrame.Build(screen);
        screen.Add<UiAllianceBuildingInfoDialog>(view =>
        {
            view.m_image = card.Picture.EntityImage(CardFrame.PICTURE);
            view.m_allianceBuildingInfoButton = card.Tools.Tool(Sign.Info, ButtonKind.LightBlue).Add<UiButton>();
            view.m_buildingName = card.Title();
            view.m_buildingLevel = card.Level();
            // The share button is not kept in the view, unlike the other buttons here.
            card.ShareButton();
            view.m_allianceName = card.Body.Text("", Theme.Strong, name: "Alliance");
            var state = card.Body.Line(24, name: "State");
            view.m_statusComponent = state.BuildingStatus();
            view.m_timerComponent = state.BuildingTimer();
            view.m_progressBar = card.Body.BuildingProgress();
            view.m_invadedContainer = card.Body.InvadedBadge();
            view.m_farmingComponent = card.Body.FarmingMarch();
            view.m_hintText = card.Hint();
            // The order in this array matters to whoever fills the buttons by index: light blue is
            // 0, green is 1. Both start without a caption.
            view.m_buttonsComponent = card.Buttons.Add<UiPointOfInterestViewModelDrivenInfoButtons>(b =>
                b.m_actionButtons = [card.Button(ButtonKind.LightBlue, ""), card.Button(ButtonKind.Green, "")]);
            view.m_allianceInfoButton = card.Button(ButtonKind.DarkBlue, "base.alliances.alliance");
            // The animation sits on the name text that it colours, so m_buildingName must be
            // assigned before this line. It starts disabled and has to be switched on by other
            // code.
            view.m_uiColorAnim = view.m_buildingName.Add<UiColorAnim>(a =>
            {
                (a.m_color1, a.m_color2) = (Theme.Gold400, Theme.Negative);
                a.m_targets = [view.m_buildingName];
                a.Enabled = false;
            });
        });
    }
}
