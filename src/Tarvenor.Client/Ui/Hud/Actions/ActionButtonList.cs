/*
 * Reuses a row of action buttons that grows on demand and does not shrink. SetButtons gives the
 * first buttons their actions in the order of the list, and IsSame compares that order with what
 * is active now.
 */
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Actions;

/// <summary>A pool of action buttons. Missing ones are cloned from the template, and surplus ones are deactivated.</summary>
public sealed class ActionButtonList(UiActionButton template)
{
    readonly List<UiActionButton> m_buttons = [template];

    /// <summary>Includes inactive buttons.</summary>
    public IReadOnlyList<UiActionButton> GetActionButtons() => m_buttons;
    /// <summary>
    /// Searches inactive buttons too, which keep their last action.
    /// </summary>
    public UiActionButton? GetButton(UiActionButtonType type) => m_buttons.Find(button => button.GetAction() == type);

    public bool IsSame(IReadOnlyList<UiActionButtonType> types) =>
        m_buttons.Where(button => button.SceneObject.ActiveSelf).Select(button => button.GetAction()).SequenceEqual(types);

    public void SetButtons(IReadOnlyList<UiActionButtonType> types)
    {
        while (m_buttons.Count < types.Count) m_buttons.Add(UiBehaviour.CloneScenode(template));
        for (int i = 0; i < m_buttons.Count; i++)
        {
            if (i < types.Count) m_buttons[i].SetAction(types[i]);
            // With 3 buttons and 2 types, the third is hidden but stays in the list for later use.
            m_buttons[i].SceneObject.SetActive(i < types.Count);
        }
    }
}
