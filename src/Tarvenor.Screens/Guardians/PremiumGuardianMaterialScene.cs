/*
 * Lays out a notification with a portrait, the guardian's name, its material with a progress bar,
 * and three buttons. Fill builds the card and the foot, then passes the pieces to
 * UiPremiumGuardianNewMaterialPopup, which fills in the texts that are empty here. Material wires
 * the icon, the amount and the description to a decorator of their own, and FootButton makes each
 * button of the foot in the same way.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Builds the notification about new material for a guardian of the shop.</summary>
[SceneBuilder("Dialog.PremiumGuardianMaterialAdded")]
sealed class PremiumGuardianMaterialScene : DialogScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        // One size serves the height of the head, both sides of the portrait's box and the
        // portrait itself, so they change together.
        const float picture = 120;
        dialog.m_topBarTitle = "base.title.PremiumGuardianMaterialAdded";
        dialog.m_hideBottomBar = true;
        var panel = screen.QuestionPanel(UiTextTools.Localize("base.title.PremiumGuardianMaterialAdded"), closable: false);
        var content = panel.Content;
        var card = content.Card();
        var head = card.Line(24, name: "Guardian").Sized(height: picture);
        var portrait = head.Box("Portrait").Sized(picture, picture).GuardianPortrait(new(picture));
        var texts = head.Column(Theme.Tight, name: "Texts").Flexible();
        var name = texts.Text("", Theme.Subtitle, name: "Name");
        // The description lies in the card below the head, while the other parts of the material
        // lie beside the portrait. It is therefore made here and handed over, so that one
        // decorator can still fill all of them.
        var material = Material(texts, card.Lines("", Theme.Quiet, name: "Description"));
        var foot = content.Shares(Theme.FootButton, name: "Foot");
        var close = FootButton(foot, ButtonKind.DarkBlue, "base.label.close");
        var buy = FootButton(foot, ButtonKind.LightBlue, "base.label.buy_more");
        var summon = FootButton(foot, ButtonKind.Green, "base.label.summon");
        // The panel is not closable, so these buttons are what the player has to use; they flash
        // when a click misses them.
        panel.FlashesWhenMissed(close, buy, summon);
        screen.Add<UiPremiumGuardianNewMaterialPopup>(popup =>
        {
            popup.m_frame = card.Get<Plate>()!;
            popup.m_headerImage = portrait;
            popup.m_guardianName = name;
            popup.m_qualityColor = texts.GuardianColor(name);
            popup.m_simpleGuardianMaterialDecorator = material;
            popup.m_closeButton = close;
            popup.m_buyButton = buy;
            popup.m_summonButton = summon;
        });
    }

    static UiGuardianMaterialDecorator Material(SceneObject texts, Text description)
    {
        var line = texts.Line(Theme.Tight, name: "Material").Sized(height: Theme.Row56);
        var icon = line.GameIcon(Theme.Row56, UiIcon.DataType.GuardianMaterial);
        var column = line.Column(0, name: "Amount").Flexible();
        var name = column.Text("", Theme.Small, name: "Name");
        var bar = column.Bar(0, Theme.Accents["Epic"]);
        return line.Add<UiGuardianMaterialDecorator>(material =>
        {
            material.m_materialIcon = icon;
            material.m_materialName = name;
            material.m_materialDescription = description;
            material.m_bar = bar;
            // The amount is written into the bar's own caption, so it needs no text beside the
            // bar. The code relies on the bar having one.
            material.m_ownedMaterial = bar.Caption!;
        });
    }

    static UiButton FootButton(SceneObject foot, ButtonKind kind, string key)
    {
        var look = foot.Button(kind, UiTextTools.Localize(key), height: Theme.FootButton);
        // Each button takes a share of the foot, so no width has to be set for the three of them.
        look.SceneObject.Share();
        return look.Add<UiButton>();
    }
}
