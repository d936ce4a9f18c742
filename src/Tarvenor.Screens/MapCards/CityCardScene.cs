/*
 * Lays out the city card and leaves the decisions to CityDialogView. Texts that mirror one value
 * of the selected city get a value component through Showing and are not handed to the view. Texts
 * and buttons that depend on the relation to the city's owner are built here and assigned to the
 * view's fields, which it fills, hides or shows on each refresh.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Screens.QuickGuides;
using Tarvenor.Ui.Widgets.Values;
using static Tarvenor.Ui.Widgets.Values.UiWorldMapValue.DataType;

namespace Tarvenor.Ui.Screens.MapCards;

/// <summary>Builds the card of a city on the map.</summary>
[SceneBuilder("Dialog.City")]
sealed class CityCardScene : DialogScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        var card = CardFrame.Build(screen);
        card.GuideButton(QuickGuideTabType.Cities);
        var name = card.Head.Line(0, name: "Owner");
        name.Text("", Theme.Subtitle.In(Theme.Sand300), name: "Tag").Showing(CityOwnerAlliance);
        name.Text("", Theme.Subtitle, name: "Name").Showing(CityOwner);
        card.Level().ShowingLevel(CityLevel);
        card.ShareButton();
        var side = card.Body.Line(name: "Side");
        var relation = side.Text("", Theme.Strong, name: "Relation");
        var alliance = side.Text("", Theme.Small, name: "Alliance");
        var facts = card.Facts();
        facts.Fact("base.label.power").Showing(CityPower);
        // The alliance name has its own data type enum, so it needs UiWorldMapCityValue, set up by
        // hand, where Showing would add a UiWorldMapValue.
        alliance.Add<UiWorldMapCityValue>(value =>
        {
            value.m_text = alliance;
            value.m_dataType = UiWorldMapCityValue.DataType.CityAllianceName;
        });

        screen.Add<CityDialogView>(view =>
        {
            view.m_face = card.Picture.Face(CardFrame.PICTURE, "avatar_1", Theme.Gold400);
            view.m_relation = relation;
            view.m_distance = facts.Fact("base.label.distance");
            view.m_shield = card.Body.Text("", Theme.Small.In(Theme.Sky), name: "Shield");
            // Buttons for own, allied and hostile cities are all built together, and SetState
            // later picks among them. The profile button is not switched there, so it stays for
            // the three relations.
            view.m_buttonEnter = card.Button(ButtonKind.Green, "base.map.enter_city");
            view.m_buttonObelisk = card.Button(ButtonKind.LightBlue, "base.title.Obelisk");
            view.m_buttonReinforce = card.Button(ButtonKind.Green, "base.label.reinforce");
            view.m_buttonTrade = card.Button(ButtonKind.LightBlue, "base.label.send_goods");
            view.m_buttonAttack = card.Button(ButtonKind.Red, "base.label.attack_button");
            view.m_buttonRally = card.Button(ButtonKind.Red, "base.label.rally");
            view.m_buttonSpy = card.Button(ButtonKind.LightBlue, "base.label.spy");
            view.m_buttonPlayerProfile = card.Button(ButtonKind.LightBlue, "base.title.PlayerProfile");
        });
    }
}
