/*
 * Keeps one scroll offset, m_moved, from which PlaceOf derives each card's position, wrapped
 * around the middle. Drags change the offset directly; a tap or the end of a drag only sets
 * m_centered. OnFrame then scrolls towards that card and calls SelectEntry when it arrives, which
 * updates the name, colour, button and SelectionModel. Opening the row takes the same path,
 * starting from the current city guardian.
 */
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Overlays3D;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Lets the player choose the city guardian from an endless row of cards. The card that stops in the middle is chosen.</summary>
public sealed class UiGuardianSlider : UiList
{
    /// <summary>
    /// Empty means not sorted yet; GuardianNames fills it on the next read.
    /// </summary>
    string[] m_sortedGuardianNames = [];
    /// <summary>
    /// The card that OnFrame is scrolling to, or null while the row rests or is dragged.
    /// </summary>
    UiListEntry? m_centered;
    /// <summary>The distance by which the row has been scrolled to the right.</summary>
    float m_moved;
    /// <summary>
    /// Set once the row has been centred, so that later data updates don't pull it away from the
    /// player's choice.
    /// </summary>
    bool m_opened;

    [Inject] public GuardianOrders Orders { get; set; }

    [Authored] public DragAndTapHandler m_dragHandler;
    [Authored] public float m_cardWidth;
    /// <summary>In units per second.</summary>
    [Authored] public float m_autoScrollSpeed = 1200;
    [Authored] public Text m_cityGuardianName;
    [Authored] public UiQualityColor m_rarityInidicator;
    [Authored] public UiButton m_setAsCityGuardianButton;
    /// <summary>The window around the row, if it opens with an animation.</summary>
    [Authored] public UiOpenCloseAnimator? m_dialog;

    /// <summary>The guardians from left to right. The order stays until the row is hidden.</summary>
    public IReadOnlyList<string> GuardianNames
    {
        get
        {
            if (m_sortedGuardianNames.Length == 0)
                m_sortedGuardianNames = [.. Data.StartupDataProvider.GetGuardianIds()
                    .OrderByDescending(id => GetSortingPriorityForState(Data.GuardianDataProvider.GetState(OwnId(id))))];
            return m_sortedGuardianNames;
        }
    }

    /// <summary>
    /// Higher numbers come first, so guardians not yet summoned precede sacrificed ones, and
    /// summoned ones come last. The sort is stable, so equal priorities keep the order of the
    /// startup data.
    /// </summary>
    public static int GetSortingPriorityForState(UiGuardianState state) => state switch
    {
        UiGuardianState.Summoned => 0,
        UiGuardianState.Captured or UiGuardianState.ToBeSacrificed or UiGuardianState.Released => 1,
        UiGuardianState.Sacrificed => 2,
        UiGuardianState.NotSummoned => 3,
        _ => 4,
    };

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        while (GetEntryCount() < GuardianNames.Count) AddEntry();
        // Entry i always shows guardian i. Selection, the button and the order to the server look
        // names up by entry index and rely on this.
        for (int i = 0; i < GuardianNames.Count; i++) ((UiGuardianSliderEntry)GetEntry(i)!).Init(GuardianNames[i], Data.PlayerDataProvider.GetId());
        ShowButton();
        RearrangeList();
        // Without a dialog the first update centres the row. With one, centring waits until it is
        // open; if the data arrives earlier, OnOpened does it.
        if (!m_opened && m_dialog is null or { State: UiOpenCloseAnimator.DialogState.Open }) CenterOnCityGuardian();
    }

    public void CenterOnCityGuardian()
    {
        // Returns before m_opened is set, so that the next update can try again once there are
        // cards.
        if (GetEntryCount() == 0) return;
        m_opened = true;
        GetInParents<Ui3DBuildingSlotAlignedOverlay>()?.EnsurePositioned();
        string name = Data.GuardianDataProvider.GetCityGuardianName();
        // Without a city guardian, the first one already summoned is used, or else the first in
        // the row.
        if (name.Length == 0) name = GuardianNames.FirstOrDefault(Data.GuardianDataProvider.GuardianAlreadySummoned) ?? GuardianNames[0];
        CenterOnEntry(GetEntry(GetEntryIdxByName(name)));
    }

    /// <summary>Moves the row until the card is in the middle, and then selects the card.</summary>
    public void CenterOnEntry(UiListEntry? entry) => m_centered = entry;

    public int GetEntryIdxByName(string guardianId) =>
        GuardianNames.ToList().FindIndex(id => string.Equals(id, guardianId, StringComparison.OrdinalIgnoreCase));

    /// <summary>Returns the card nearest to a position.</summary>
    /// <param name="x">Relative to the middle of the row.</param>
    public UiListEntry? GetEntryAt(float x) => m_activeEntryObjects.MinBy(entry => Math.Abs(PlaceOf(entry) - x));

    /// <summary>
    /// A negative index changes nothing and returns false; others must be below
    /// GuardianNames.Count. The guardian stored in SelectionModel is the one that
    /// UiGuardianSkillList displays.
    /// </summary>
    public bool SelectEntry(int index)
    {
        if (index < 0) return false;
        string guardianId = GuardianNames[index];
        SetSelectedEntry(index, notify: true);
        m_cityGuardianName.Value = UiTextTools.GetGuardianName(guardianId) ?? "";
        m_rarityInidicator.SetGuardianRarity((int)Data.GuardianDataProvider.GetGuardianRarity(guardianId), forceUpdate: true);
        SelectionModel.SelectedGuardian = new(guardianId, Data.PlayerDataProvider.GetId());
        ShowButton();
        return true;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_setAsCityGuardianButton.SetClickCallback(SetSelectedAsCityGuardian);
        m_setAsCityGuardianButton.SetOrder(GuardianOrders.CityGuardianKey);
        UpdateEventType(UiLogicEventType.GuardianData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        m_dragHandler.OnPotentialDrag += MoveFromFirstPixel;
        m_dragHandler.OnDragStart += StartDrag;
        m_dragHandler.WhileDrag += Drag;
        m_dragHandler.OnDragEnd += EndDrag;
        m_dragHandler.OnTap += Tap;
        m_dialog?.FadeInFinishedListeners += OnOpened;
    }

    protected override void RemoveListeners()
    {
        m_dragHandler.OnPotentialDrag -= MoveFromFirstPixel;
        m_dragHandler.OnDragStart -= StartDrag;
        m_dragHandler.WhileDrag -= Drag;
        m_dragHandler.OnDragEnd -= EndDrag;
        m_dragHandler.OnTap -= Tap;
        m_dialog?.FadeInFinishedListeners -= OnOpened;
        // Forgetting the order and the opened state makes the next showing sort by the states of
        // that time and centre again.
        m_sortedGuardianNames = [];
        m_centered = null;
        m_opened = false;
        base.RemoveListeners();
    }

    protected override void OnFrame()
    {
        if (m_centered is not { } entry) return;
        // The signed distance still to go: a card at 300 gives -300. At speed 1200 and a frame of
        // 0.02 seconds, the row moves by at most 24.
        float left = -PlaceOf(entry), step = m_autoScrollSpeed * Time.Delta;
        m_moved += Math.Clamp(left, -step, step);
        RearrangeList();
        // The distance was measured before the move, so one within a step has just been covered in
        // full and the card is at 0.
        if (Math.Abs(left) > step) return;
        m_centered = null;
        SelectEntry(entry.Index);
    }

    static long OwnId(string guardianId) => Data.GuardianDataProvider.GetUniqueIdOwn(guardianId);
    static void MoveFromFirstPixel(PointerEvent e) => e.UseDragThreshold = false;

    void OnOpened(UiOpenCloseAnimator dialog) => CenterOnCityGuardian();

    /// <summary>
    /// Stops automatic scrolling and deselects the card, which also hides the button until a card
    /// is selected again.
    /// </summary>
    void StartDrag(PointerEvent e)
    {
        m_centered = null;
        SetSelectedEntry(-1, notify: true);
        ShowButton();
    }

    void Drag(PointerEvent e)
    {
        // Both ends of the movement are converted to the row's own space, so that cards keep up
        // with the pointer at any canvas scale. If either conversion fails, the movement is
        // skipped.
        if (!Place(e.Position, e, out float to) || !Place(e.Position - e.Delta, e, out float from)) return;
        m_moved += to - from;
        RearrangeList();
    }

    void EndDrag(PointerEvent e) => CenterOnEntry(GetEntryAt(0));

    void Tap(PointerEvent e)
    {
        if (!Place(e.Position, e, out float x)) return;
        // A tap deselects as a drag does, and then scrolls to the tapped card.
        StartDrag(e);
        CenterOnEntry(GetEntryAt(x));
    }

    bool Place(Vector2 screen, PointerEvent e, out float x)
    {
        bool hit = Rects.ScreenToLocal(SceneObject.Rect!, screen, e.Camera, out var at);
        x = at.X;
        return hit;
    }

    /// <summary>Moves cards that leave the row on one side to the other side.</summary>
    void RearrangeList()
    {
        foreach (var entry in m_activeEntryObjects) entry.SceneObject.Rect!.AnchoredPosition = new(PlaceOf(entry), 0);
    }

    /// <summary>
    /// Wraps the position to within half a row of the middle. With 5 cards of width 128 the row is
    /// 640: unscrolled, card 4 would be at 512, and 512 / 640 rounds to 1, so it lands at -128,
    /// left of card 0.
    /// </summary>
    float PlaceOf(UiListEntry entry)
    {
        float row = m_cardWidth * GetEntryCount(), x = entry.Index * m_cardWidth + m_moved;
        return x - row * MathF.Round(x / row);
    }

    void ShowButton()
    {
        var guardians = Data.GuardianDataProvider;
        // Offered only for a selected, summoned guardian that isn't the city guardian already.
        m_setAsCityGuardianButton.SceneObject.SetActive(GetSelectedIndex() is >= 0 and var i
            && guardians.GetState(OwnId(GuardianNames[i])) == UiGuardianState.Summoned && !guardians.IsOwnCityGuardian(GuardianNames[i]));
    }

    bool SetSelectedAsCityGuardian(UiButton button)
    {
        if (GetSelectedEntry() is not UiGuardianSliderEntry entry) return false;
        // The card reacts at once, before the outcome of the order is known.
        entry.Plop();
        return Orders.SetAsCityGuardian(OwnId(GuardianNames[entry.Index]));
    }
}
