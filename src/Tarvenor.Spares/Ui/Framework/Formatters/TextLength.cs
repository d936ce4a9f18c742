namespace Tarvenor.Ui.Framework.Formatters;

/// <summary>A developer's probe: shows the length of another text in the text on its own object.</summary>
public sealed class TextLength : Component
{
    [Authored] public Text t;

    int m_shown = -1;

    protected override void OnFrame()
    {
        if (t.Value.Length == m_shown) return;
        m_shown = t.Value.Length;
        Get<Text>()!.Value = $"Len:{m_shown}";
    }
}
