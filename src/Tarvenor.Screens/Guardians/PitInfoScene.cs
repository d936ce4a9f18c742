/*
 * Lays out the dialog's objects in code and hands them to the components that run it. Fill stacks
 * a hint, a grid of cards, the details of the chosen guardian and a confirming button, in that
 * order. Entry makes one card with its UiGuardianQuickSelectionEntry, which the list on the grid
 * receives as m_entry. Name and level start as empty texts, because the list fills them through
 * the references set at the end of Fill.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Actions;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Builds the panel in which the player chooses the city guardian.</summary>
[SceneBuilder("Dialog.PitInfo")]
sealed class PitInfoScene : DialogScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        const float skills = Theme.Row56;
        dialog.m_topBarTitle = "base.title.PitInfo";
        var panel = screen.SidePanel(UiTextTools.Localize("base.title.PitInfo"));
        var content = panel.Content;
        var hint = content.Lines(UiTextTools.Localize("base.guardians.city_guardian_hint"), Theme.Small, name: "Hint");
        var grid = content.CardGrid();
        var entry = Entry(grid);

        var info = content.Column(Theme.Tight, name: "Chosen guardian");
        var head = info.Line(Theme.Tight, name: "Name");
        var badge = head.Icon("guardiantype/badge_common", Theme.Sign);
        var name = head.Text("", Theme.Subtitle, name: "Name");
        // An empty box without size of its own takes the spare width of the line, which pushes
        // level and stars to the right.
        head.Box("Space").Sized(0, 0).Flexible();
        var level = head.Text("", Theme.Value, Align.MiddleRight, "Level");
        var stars = head.Stars();
        // With this flag off the rows leave out battle skills, so the column holds what matters
        // for the city.
        info.Column(0, name: "City skills").Sized(height: skills).ModifierRows().m_showBattleSkills = false;

        var set = content.Button(ButtonKind.Green, UiTextTools.Localize("base.guardians.make_city_guardian"), Sign.Crown, height: Theme.FootButton);
        set.SceneObject.Name = "Set button";
        content.BuildingActionBar();
        grid.Add<UiGuardianQuickSelection>(list =>
        {
            list.m_entry = entry;
            list.m_dialog = dialog;
            list.m_cityGuardianHint = hint.SceneObject;
            list.m_guardianInfo = info;
            list.m_levelImage = badge;
            list.m_cityGuardianName = name;
            list.m_rarityInidicator = info.GuardianColor(name);
            list.m_level = level;
            list.m_evolution = stars;
            list.m_setButton = set.Add<UiButton>();
        });
    }

    static UiGuardianQuickSelectionEntry Entry(SceneObject grid)
    {
        var place = grid.CardButton(out var card, out var chosen);
        // The banner may be inactive while the card is built, so the search includes inactive
        // objects. The result is used at once, so a card without the decorator would fail here.
        var ready = card.GetInChildren<UiGuardianStateOverlaysDecorator>(inactive: true)!.m_canSummonOrEvolveBanner;
        // The banner has to catch the pointer itself; otherwise a click on it would go to the card
        // behind it and select instead of summon.
        ready.Get<Plate>()!.PointerTarget = true;
        ready.Add<Button>();
        var summon = ready.Add<UiButton>();
        return place.Add<UiGuardianQuickSelectionEntry>(e =>
        {
            e.m_clickArea = place.Get<UiButton>()!;
            e.m_canSummonButton = summon;
            e.m_guardianSlot = card;
            e.m_selectionRect = chosen;
            e.m_animatedItem = card.Transform;
        });
    }
}
