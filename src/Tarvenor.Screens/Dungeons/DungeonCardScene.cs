/*
 * Puts together the card of a dungeon from the parts of CardFrame and adds the UiDungeonInfoDialog
 * that runs it. Parts that the view has to change, such as the buttons, the hint and the time, are
 * handed over as its fields. The title, guide button and share button are only placed.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Screens.QuickGuides;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Dungeons;

/// <summary>Builds the card of a dungeon.</summary>
[SceneBuilder("Dialog.Dungeon")]
sealed class DungeonCardScene : DialogScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        var card = CardFrame.Build(screen);
        card.GuideButton(QuickGuideTabType.Dungeons);
        card.Title(UiTextTools.Localize("base.dungeons.dungeon"));
        // The level is bound to a kind of map value, so the view needs no field for it.
        card.Level().ShowingLevel(UiWorldMapValue.DataType.DungeonLevel);
        card.ShareButton();
        screen.Add<UiDungeonInfoDialog>(view =>
        {
            view.m_image = card.Picture.EntityImage(CardFrame.PICTURE);
            view.m_hintContent = card.Hint();
            var facts = card.Facts();
            facts.Get<HorizontalLayout>()!.ChildAlign = Align.UpperLeft;
            // Not handed to the view either, because the banner reads the dungeon's data itself.
            facts.ApostateBanner();
            view.m_time = facts.Fact("base.label.time_left").AsTime();
            view.m_buttonAttack = card.Button(ButtonKind.Red, "base.label.attack_button");
            view.m_buttonJoinAlliance = card.Button(ButtonKind.LightBlue, "base.map.join_alliance");
            view.m_buttonDetails = card.Button(ButtonKind.LightBlue, "base.label.details");
            view.m_outOfRange = card.OutOfRange();
        });
    }
}
