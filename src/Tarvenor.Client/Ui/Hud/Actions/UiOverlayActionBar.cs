/*
 * Turns a list of action types into the buttons of a fixed row. The list is m_currentActions,
 * which starts with the defaults and which a subclass may refill before it calls the base
 * UpdateContent. UpdateContent then runs InitializeActions, which filters, sorts and cuts the list
 * and hands the result to m_buttons. The selected action is kept in SelectionModel, not here, so
 * it is shared with whatever else uses that model.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Actions;

/// <summary>An action row inside a panel, with a fixed number of slots. The last action is always in the last slot.</summary>
public class UiOverlayActionBar : UiServerDrivenView
{
    static readonly UiActionButtonType[] s_unallowedActionsOnWorldmap = [UiActionButtonType.UpgradeBuilding, UiActionButtonType.DestroyBuilding];

    protected readonly List<UiActionButtonType> m_currentActions = [];
    readonly HashSet<UiActionButtonType> m_greyedOutActionButtons = [];

    [Inject] public ApplicationModel Application { get; set; }

    /// <summary>One for each slot. Surplus actions are not shown.</summary>
    [Authored] public UiActionButton[] m_buttons = [];
    /// <summary>Actions that are missing here come first.</summary>
    [Authored] public UiActionButtonType[] m_actionOrder = [];
    [Authored] public UiActionButtonType[] m_defaultActions = [];

    public UiActionButtonType SelectedAction
    {
        get => SelectionModel.SelectedActionButton;
        set
        {
            SelectionModel.SelectedActionButton = value;
            foreach (var button in m_buttons) button.UpdateSpriteByState();
        }
    }

    /// <summary>Null if the button is not visible.</summary>
    public UiActionButton? GetActionButton(UiActionButtonType type) =>
        Array.Find(m_buttons, button => button.SceneObject.ActiveInHierarchy && button.GetAction() == type);

    public bool IsGreyedOutAction(UiActionButtonType type) => m_greyedOutActionButtons.Contains(type);

    public void GreyOutAction(UiActionButtonType type, bool greyOut)
    {
        // Add and Remove return true when the set has changed, so repeating a call with the same
        // value does not mark the row dirty again.
        if (greyOut ? m_greyedOutActionButtons.Add(type) : m_greyedOutActionButtons.Remove(type)) NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        InitializeActions();
    }

    protected virtual void InitializeActions()
    {
        // IndexOf gives -1 for an action missing from m_actionOrder, which sorts it before index
        // 0. The sort is stable, so several missing ones keep their order from m_currentActions.
        // Cutting comes after sorting, so the surplus is taken from the end of the order.
        var actions = m_currentActions.Where(IsOffered).OrderBy(type => Array.IndexOf(m_actionOrder, type)).Take(m_buttons.Length).ToList();
        for (int place = 0; place < m_buttons.Length; place++)
        {
            // With 5 buttons and 3 actions, places 0 and 1 show the first two, places 2 and 3 are
            // hidden and place 4 shows the third. A single action goes straight to the last place,
            // and without actions the whole row is hidden.
            bool isLast = place == m_buttons.Length - 1, isTaken = isLast ? actions.Count > 0 : place < actions.Count - 1;
            m_buttons[place].SceneObject.SetActive(isTaken);
            if (!isTaken) continue;
            var type = isLast ? actions[^1] : actions[place];
            m_buttons[place].SetAction(type);
            m_buttons[place].GreyOut(IsGreyedOutAction(type));
        }
    }

    protected override void OnWake()
    {
        m_currentActions.AddRange(m_defaultActions);
        base.OnWake();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.BuildingData);
    }

    /// <summary>Clears only a selection of its own, because the next screen may have set another one already.</summary>
    protected override void OnDisabled()
    {
        if (SelectionModel != null && m_currentActions.Contains(SelectedAction)) SelectedAction = UiActionButtonType.Invalid;
        base.OnDisabled();
    }

    /// <summary>
    /// The level check applies to the upgrade alone; other actions pass once the map rule lets them
    /// through.
    /// </summary>
    bool IsOffered(UiActionButtonType type) => !(Application.OnMap && s_unallowedActionsOnWorldmap.Contains(type))
        && (type != UiActionButtonType.UpgradeBuilding || UiActionBar.HasHigherLevel(SelectionModel.BuildingSlotId));
}
