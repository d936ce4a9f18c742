/*
 * Lays out tier headings and two lists as children of one vertical layout, and animates the change
 * from one open tier to another. UpdateContent takes new data and either refreshes the open tier
 * or calls Expand; clicks on a heading reach Expand through ExpandTier. Expand swaps the roles of
 * the two lists, fills and places them, and starts the tween, whose steps share one total height
 * between them until OnOpened hides the closing list. The order matters: headings are arranged
 * first, because Place puts a list relative to its heading.
 */
using Tarvenor.Model.Gear;
using Tarvenor.Model.Gear.ScreenSignals;
using Tarvenor.Ui.Widgets.Tweens;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>The plans of the crafting book, with a heading for each tier. At most one tier is open. While another one opens, the old list closes,
/// so there are two lists that take turns.</summary>
public sealed class CraftingBookGearSectionView : View
{
    readonly List<CraftingBookTierAccordion> m_accordionInstances = [];
    readonly UiTweenRunner m_tweenRunner = new();
    CraftingBookGearListContainer m_hidingList;
    CraftingBookTierViewModel[] m_tiersContent = [];
    GuardianGearCraftingProgressData? m_craftingProgressData;
    UiTier m_expandedTier = UiTier.None;
    /// <summary>
    /// The height that both lists share during the tween; 0 until FillActiveList has first measured
    /// it.
    /// </summary>
    float m_totalGearListHeight;

    [Inject] public CraftingBookSetTierFilterSignal SetTierFilterSignal { get; set; }

    [Authored] public CraftingBookGearListContainer m_gearListTemplate;
    [Authored] public CraftingBookTierAccordion m_gearAccordionTemplate;
    [Authored] public VerticalLayout m_layout;
    [Authored] public UiFloatTween m_openingTween;
    /// <summary>Shown when no plan passes the filters.</summary>
    [Authored] public SceneObject m_emptyInfoComponent;

    /// <summary>The list of the open tier.</summary>
    public CraftingBookGearListContainer ActiveList { get; private set; }

    public void UpdateContent(CraftingBookGearCollectionViewModel viewModel)
    {
        (m_tiersContent, m_craftingProgressData) = (viewModel.m_gearTierContent, viewModel.m_craftingProgressData);
        m_expandedTier = viewModel.m_expandedTier;
        bool hasContent = viewModel.HasAvailableContent;
        m_emptyInfoComponent.SetActive(!hasContent);
        if (PlansOf(m_expandedTier).Length > 0)
        {
            UpdateAccordions();
            FillActiveList();
            Place(ActiveList, m_expandedTier);
            // While the tween runs, its steps own the heights, and OnOpened would hide the closing
            // list too early.
            if (!m_tweenRunner.Running) OnOpened();
        }
        else if (hasContent) Expand(viewModel.HighestTierWithContent, expand: true, animated: m_expandedTier != UiTier.None);
        else if (m_expandedTier != UiTier.None) Expand(m_expandedTier, expand: false, animated: true);
        else UpdateAccordions();
        // UpdateAccordions moves the headings to the end, so the message has to be moved behind
        // them afterwards.
        m_emptyInfoComponent.Transform.SiblingIndex = Transform.ChildCount - 1;
    }

    public void ExpandTier(UiTier tier, bool expand) => Expand(tier, expand, animated: true);

    protected override void OnWake()
    {
        base.OnWake();
        m_gearAccordionTemplate.SceneObject.SetActive(false);
        m_gearListTemplate.SceneObject.SetActive(false);
        ActiveList = MakeList("gear list a");
        m_hidingList = MakeList("gear list b");
        m_openingTween.Callback = OnTweenStep;
        m_tweenRunner.CompletionCallback = _ => OnOpened();
    }

    void Expand(UiTier tier, bool expand, bool animated)
    {
        // Kept because the closing list still belongs under this heading once m_expandedTier
        // changes. With III open, a click on II makes the list with III's rows shrink under III
        // while the other one is filled with II and grows. A click on III itself gives `None`, so
        // only the closing list is visible.
        var previous = m_expandedTier;
        if (expand) m_expandedTier = tier;
        else if (tier == m_expandedTier) m_expandedTier = UiTier.None;
        (ActiveList, m_hidingList) = (m_hidingList, ActiveList);
        UpdateAccordions();
        FillActiveList();
        Place(ActiveList, m_expandedTier);
        Place(m_hidingList, previous);
        if (animated) m_tweenRunner.StartTween(m_openingTween, reversed: false, reset: true);
        else OnOpened();
        // The lists answer this signal by scrolling to the top, so it follows the filling, which
        // asks for a scroll to the stored index. A refresh in place sends no signal and keeps that
        // scroll.
        SetTierFilterSignal.Dispatch(m_expandedTier);
    }

    void UpdateAccordions()
    {
        while (m_accordionInstances.Count < m_tiersContent.Length) m_accordionInstances.Add(Life.Clone(m_gearAccordionTemplate, Transform));
        for (int i = 0; i < m_accordionInstances.Count; i++)
        {
            var accordion = m_accordionInstances[i];
            var tier = m_tiersContent[i];
            accordion.Initialize(tier.m_tier, tier.m_tier == m_expandedTier, isEnabled: tier.m_gear.Length > 0, ExpandTier);
            accordion.SceneObject.SetActive(true);
            // Moving each heading to the end in turn leaves them in tier order behind the lists,
            // which Place then puts back.
            accordion.Transform.SiblingIndex = Transform.ChildCount - 1;
        }
    }

    void FillActiveList()
    {
        if (m_expandedTier != UiTier.None)
        {
            ActiveList.SceneObject.SetActive(true);         // First, because a list that is deactivated forgets its rows.
            ActiveList.m_list.UpdateContent(PlansOf(m_expandedTier), m_craftingProgressData);
        }
        // Before the first measurement the layout is completed at once, so that the height read
        // below is a real one.
        if (m_totalGearListHeight <= 0) Layouts.CompleteNow();
        int tiers = m_tiersContent.Length;
        // Headings and both lists make tiers + 2 children, hence tiers + 1 gaps. With a height of
        // 1000, paddings of 10, a spacing of 8 and 5 headings of 60, this gives 1000 - 20 - 48 -
        // 300 = 632.
        m_totalGearListHeight = SceneObject.Rect!.Rect.Height - m_layout.Padding.Top - m_layout.Padding.Bottom
            - m_layout.Spacing * (tiers + 1) - m_gearAccordionTemplate.Get<LayoutElement>()!.PreferredHeight * tiers;
    }

    /// <summary>Moves the list below the heading of its tier; hides it if there is none.</summary>
    void Place(CraftingBookGearListContainer list, UiTier tier)
    {
        list.SceneObject.SetActive(tier != UiTier.None);
        if (m_accordionInstances.Find(accordion => accordion.Tier == tier) is not { } heading) return;
        // Moved to the end first, so that the list no longer counts in the heading's index. From
        // L, H1, H2, H3 with H2 as the target, this gives H1, H2, H3, L and then index 2, right
        // after H2; without it, index 3 would put the list after H3.
        list.Transform.SiblingIndex = Transform.ChildCount - 1;
        list.Transform.SiblingIndex = heading.Transform.SiblingIndex + 1;
    }

    void OnTweenStep(float opened)
    {
        // Both heights add up to the total at each step, so the headings outside the two lists
        // keep still: at 0.25 of 632, they are 474 and 158.
        m_hidingList.Height = m_totalGearListHeight * (1 - opened);
        ActiveList.Height = m_totalGearListHeight * opened;
    }

    /// <summary>Without the closed list, the layout has one spacing less, which is added to the open list's height.</summary>
    void OnOpened()
    {
        m_hidingList.SceneObject.SetActive(false);
        ActiveList.Height = m_totalGearListHeight + m_layout.Spacing;
    }

    /// <summary>
    /// A tier that is not found yields a default struct with a null array, which becomes an empty
    /// one here.
    /// </summary>
    GuardianGearDefinitionData[] PlansOf(UiTier tier) => Array.Find(m_tiersContent, content => content.m_tier == tier).m_gear ?? [];

    CraftingBookGearListContainer MakeList(string name)
    {
        var list = Life.Clone(m_gearListTemplate, Transform);
        list.SceneObject.Name = name;
        return list;
    }
}
