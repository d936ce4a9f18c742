using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Actions;

/// A row of actions inside a panel. It has a fixed number of places, and its last action always has the last of them.
public class UiOverlayActionBar : UiServerDrivenView
{
    static readonly UiActionButtonType[] s_unallowedActionsOnWorldmap = [UiActionButtonType.UpgradeBuilding, UiActionButtonType.DestroyBuilding];

    protected readonly List<UiActionButtonType> m_currentActions = [];
    readonly HashSet<UiActionButtonType> m_greyedOutActionButtons = [];

    [Inject] public ApplicationModel Application { get; set; }

    /// Actions beyond their number are left out.
    [Authored] public UiActionButton[] m_buttons = [];
    /// What it does not name comes first.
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

    /// None if the player does not see it.
    public UiActionButton? GetActionButton(UiActionButtonType type) =>
        Array.Find(m_buttons, button => button.SceneObject.ActiveInHierarchy && button.GetAction() == type);

    public bool IsGreyedOutAction(UiActionButtonType type) => m_greyedOutActionButtons.Contains(type);

    public void GreyOutAction(UiActionButtonType type, bool greyOut)
    {
        if (greyOut ? m_greyedOutActionButtons.Add(type) : m_greyedOutActionButtons.Remove(type)) NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        InitializeActions();
    }

    protected virtual void InitializeActions()
    {
        var actions = m_currentActions.Where(type => !Application.OnMap || !s_unallowedActionsOnWorldmap.Contains(type))
            .OrderBy(type => Array.IndexOf(m_actionOrder, type)).Take(m_buttons.Length).ToList();
        for (int place = 0; place < m_buttons.Length; place++)
        {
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

    /// The next screen may be open by now, and its own choice stays.
    protected override void OnDisabled()
    {
        if (SelectionModel != null && m_currentActions.Contains(SelectedAction)) SelectedAction = UiActionButtonType.Invalid;
        base.OnDisabled();
    }
}
