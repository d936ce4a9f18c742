namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>The text field behind a box, which gets the keys back when the box closes.</summary>
sealed class FieldBehind
{
    InputField? m_field;

    public void Remember() => m_field = EventSystem.Current?.Selected?.Get<InputField>() ?? m_field;

    public void GiveKeysBack()
    {
        if (m_field.OrNone() is { IsInteractable: true } field && EventSystem.Current?.Selected?.Get<InputField>() is not { Focused: true })
            field.Offer(replaces: false);
        m_field = null;
    }
}
