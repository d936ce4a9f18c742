/*
 * Lays out the side panels, the scrolling card strip and the three tabs as extension methods that
 * GuardianScene calls while it fills the dialog. Each method creates its objects, sizes them and
 * returns the component or object that the caller must wire up further. Cards and tab entries are
 * made once as templates and handed to the strip selector and the tab list.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Screens.Equipments;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Screens.StrategicMaps;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>Builds the strip of cards and the tabs of the guardian dialog.</summary>
static class GuardianSceneParts
{
    /// <summary>
    /// The skills and equipment tabs have fixed heights, while the info tab is as tall as its
    /// content.
    /// </summary>
    const float PANEL = 448, SKILLS_HEIGHT = 560, EQUIPMENT_HEIGHT = 660, SELECTED_CARD = 1.08f;

    static readonly Vector2 s_card = new(116, 148);

    /// <summary>A panel beside the figure, in an upper corner of the screen. Its height follows its content.</summary>
    public static SceneObject StagePanel(this SceneObject screen, string name, Vector2 corner)
    {
        var panel = screen.Column(padding: new(Theme.Gap), name: name);
        panel.Plate(Looks.Panel, stopsPointer: true);
        // The corner serves as both anchors and as pivot, and the offset points inwards: at X = 1
        // it is -Pad, at X = 0 it is +Pad. The height of 0 is only a start value for the fitter
        // below.
        panel.Rect!.Hang(corner, corner, corner, new(corner.X > 0 ? -Theme.Pad : Theme.Pad, -Theme.FrameTopY - Theme.Gap), new(PANEL, 0));
        // Only the height is fitted; the width stays at PANEL.
        panel.Add<SizeFitter>(f => f.Horizontal = SizeFit.Free);
        return panel;
    }

    /// <summary>A row with one card for each kind of guardian. It scrolls in narrow windows.</summary>
    public static StrategicMapBeastsSelector GuardianStrip(this SceneObject screen)
    {
        // Space above and below the cards for the selected one to grow. At a scale of 1.08 a card
        // of 148 becomes about 160 high, so it needs about 6 on either side.
        const float room = 12;
        var strip = screen.Box("Guardian strip");
        // Anchored along the whole bottom edge, so the negative width means the window's width
        // less one Pad on each side. The height is 148 + 2 * 12 = 172.
        strip.Rect!.Hang(Vector2.Zero, Vector2.UnitX, new(0.5f, 0), new(0, Theme.Gap), new(-2 * Theme.Pad, s_card.Y + 2 * room));
        strip.Add<EmptyGraphic>();
        strip.Add<RectMask>();
        var content = strip.Line(Theme.Tight, name: "Cards");
        content.Rect!.Hang(new(0, 0.5f), new(0, 0.5f), new(0, 0.5f), Vector2.Zero, new(0, s_card.Y));
        // The width grows with the number of cards, which gives the scroll view something to
        // scroll; the height stays that of a card.
        content.Add<SizeFitter>(f => f.Vertical = SizeFit.Free);
        var scroll = strip.Add<ScrollView>(v => (v.Content, v.Viewport, v.Horizontal, v.Vertical) = (content.Rect, strip.Rect, true, false));
        var selector = strip.Add<StrategicMapBeastsSelector>(s => (s.m_beastButtonTemplate, s.m_scrollRect) = (Card(content), scroll));
        strip.Add<GuardianStripState>(state => state.m_selector = selector);
        return selector;
    }

    /// <summary>The three tabs and their contents.</summary>
    /// <param name="screen">The window that explanations cover.</param>
    public static UiGuardianTabs GuardianTabs(this SceneObject panel, SceneObject screen, out GuardianEquipmentView gear)
    {
        var line = panel.TabLine();
        var tab = line.EntryTab<UiGuardianTabsListEntry>();
        var info = panel.Column(name: "Info");
        info.SummonTeaser();
        info.MaterialPanel();
        info.CapturedPanel();
        info.SacrificedPanel();
        info.ActionPanel();
        var skills = panel.Column(name: "Skills").Sized(height: SKILLS_HEIGHT);
        skills.ModifierCards(screen.SkillBreakdown());
        var equipment = panel.Column(name: "Equipment").Sized(height: EQUIPMENT_HEIGHT);
        gear = equipment.Equipment(screen);
        UiGuardianTabs.TabReference[] contents =
            [new(UiGuardianTabType.Info, info), new(UiGuardianTabType.Skills, skills), new(UiGuardianTabType.Equipment, equipment)];
        // All contents start hidden. One appears when a tab is set, which GuardianView does on the
        // first frame after opening.
        foreach (var tabContent in contents) tabContent.m_Reference.SetActive(false);
        var tabs = panel.Add<UiGuardianTabs>(t => t.m_tabs = contents);
        // The entry needs its container and the container needs the list that uses the entry, so
        // the links are closed in steps after each object exists.
        tab.m_tabContentContainer = tabs;
        tabs.m_tabsList = line.Add<UiGuardianTabsList>(list => list.m_entry = tab);
        return tabs;
    }

    /// <summary>
    /// Makes the template that the strip selector receives, not a card for a particular guardian.
    /// </summary>
    static StrategicMapBeastsButton Card(SceneObject line)
    {
        var button = line.Box("Guardian").Sized(s_card.X, s_card.Y);
        // Switched off before the components are added, so the template itself does not show up in
        // the row.
        button.SetActive(false);
        button.Add<EmptyGraphic>();
        button.Add<Button>();
        var card = button.GuardianCard(s_card, out var chosen);
        return button.Add<StrategicMapBeastsButton>(b =>
        {
            b.m_button = button.Add<UiButton>();
            b.m_stateOverlay = card;
            b.m_selectionFrame = chosen;
            // The card inside the button is scaled, not the button, so the row keeps its spacing
            // when the selection moves.
            b.m_scaled = card.Transform;
            b.m_selectedScale = SELECTED_CARD;
        });
    }
}
