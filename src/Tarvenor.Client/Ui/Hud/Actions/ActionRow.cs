using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Actions;

/// The buttons of a row. They are made from the first one when more are needed, and only hidden when fewer are.
public sealed class ActionRow(UiActionButton template)
{
    readonly List<UiActionButton> m_buttons = [template];
    /// None before the first time: the template itself may be showing.
    IReadOnlyList<UiActionButtonType>? m_shown;

    /// Those that are hidden, too.
    public IReadOnlyList<UiActionButton> Buttons => m_buttons;

    public bool IsSame(IReadOnlyList<UiActionButtonType> types) => m_shown?.SequenceEqual(types) == true;

    /// <param name="width">Of each; none leaves it as it is.</param>
    public void SetButtons(IReadOnlyList<UiActionButtonType> types, float width = -1)
    {
        m_shown = types;
        while (m_buttons.Count < types.Count) m_buttons.Add(UiBehaviour.CloneScenode(template));
        for (int i = 0; i < m_buttons.Count; i++)
        {
            if (i < types.Count) m_buttons[i].SetAction(types[i]);
            m_buttons[i].SceneObject.Sized(width);
            m_buttons[i].SceneObject.SetActive(i < types.Count);
        }
    }

    public UiActionButton? GetButton(UiActionButtonType type) => m_buttons.Find(button => button.GetAction() == type);
    public void UpdateSelection() => m_buttons.ForEach(button => button.UpdateSelection());
}
