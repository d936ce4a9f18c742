/*
 * Fill builds the card from left to right: a body with the owner's name above the row of the
 * march, then a column of buttons. UiMarchInfo is added last and receives the row, the owner's
 * text and the three buttons.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>Builds the card of a march that the camera follows over the map.</summary>
[SceneBuilder("Dialog.MarchInfo")]
sealed class MarchInfoScene : DialogScene
{
    const float BUTTONS = 232;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        var card = screen.MapCard().Line(24, align: Align.UpperLeft, name: "Card");
        var body = card.Column(name: "March").Share();
        var head = body.Line(name: "Owner").Sized(height: Theme.Button);
        var name = head.Line(0, name: "Name");
        var alliance = name.Text("", Theme.Subtitle.In(Theme.Sand300), name: "Tag");
        // The text starts empty and is bound to a value of the map, as is the player's name below.
        alliance.Showing(UiWorldMapValue.DataType.MarchPlayerAllianceTag);
        var owner = name.Text("", Theme.Subtitle, name: "Player");
        owner.Showing(UiWorldMapValue.DataType.MarchPlayerName);
        head.Space();
        var info = head.Tool(Sign.Info, ButtonKind.LightBlue).Add<UiButton>();
        var row = body.March();
        // This button belongs to the row, although it stands in the head; m_buttonInfo below is
        // another one, for the player's profile.
        row.m_infoButton = info;
        // Fixed in width, so the body gets the rest.
        var buttons = card.Column(Theme.Tight, name: "Buttons").Sized(width: BUTTONS);
        screen.Add<UiMarchInfo>(view =>
        {
            view.m_marchEntry = row;
            view.m_owner = owner;
            view.m_buttonBoost = CardFrame.Button(buttons, ButtonKind.Yellow, "base.label.speed_up");
            view.m_buttonRecall = CardFrame.Button(buttons, ButtonKind.DarkBlue, "base.marchinfo.recall");
            view.m_buttonInfo = CardFrame.Button(buttons, ButtonKind.LightBlue, "base.title.PlayerProfile");
        });
    }
}
