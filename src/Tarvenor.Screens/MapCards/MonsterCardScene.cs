/*
 * Lays out the card of a living monster and hands its widgets to UiMonsterInfoDialog. The
 * monster's type and remaining life follow the selection through value components, while level,
 * power, time, hints and buttons are assigned to the view's fields.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.QuickGuides;
using Tarvenor.Ui.Widgets.Buttons;
using static Tarvenor.Ui.Widgets.Values.UiWorldMapValue.DataType;

namespace Tarvenor.Ui.Screens.MapCards;

/// <summary>Builds the card of a living monster.</summary>
[SceneBuilder("Dialog.Monster")]
sealed class MonsterCardScene : DialogScene
{
    /// <summary>
    /// Size of the pictures in the loot list.
    /// </summary>
    const float LOOT = 56;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_defaultTopBarResources = [UiResourceType.Stamina];
        var card = CardFrame.Build(screen);
        card.GuideButton(QuickGuideTabType.Beasts);
        card.Title().Showing(MonsterType);
        screen.Add<UiMonsterInfoDialog>(view =>
        {
            view.m_guardianImage = card.Picture.EntityImage(CardFrame.PICTURE);
            view.m_level = card.Level();
            card.ShareButton();
            view.m_hintContent = card.Hint();
            // A second hint with its own name and the warning colour, so the view can address it
            // apart from the ordinary one.
            view.m_problemHint = card.Hint("Problem");
            view.m_problemHint.Color = Theme.Warning;

            var facts = card.Facts();
            view.m_recommendedPowerValue = facts.Fact("base.label.power");
            facts.Fact("base.map.life").Showing(MonsterRemainingLife);
            view.m_time = facts.Fact("base.label.time_left").AsTime();
            card.Body.Section(UiTextTools.Localize("base.tooltips.POSSIBLE_APOSTATE_LOOT_REWARD_TITLE"));
            card.Body.LootList(LOOT);

            // Built from the button row directly because it needs a price, a height and a stamina
            // picture. This call does not supply the UiButton the view expects, so it is added
            // afterwards.
            var attack = card.Buttons.Button(ButtonKind.Red, UiTextTools.Localize("base.label.attack_button"),
                price: "0", height: Theme.PriceButton, glyph: "resource/m_stamina");
            view.m_buttonAttack = attack.Add<UiButton>();
            view.m_openHuntButton = card.Button(ButtonKind.LightBlue, "base.label.hunt_beasts");
            view.m_outOfRange = card.OutOfRange();
        });
    }
}
