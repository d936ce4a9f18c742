namespace Tarvenor.Ui.Framework.Selections;

/// By what the player looks for alliances.
public sealed class AllianceSearchModel
{
    /// Trimmed.
    public string m_input = "";
    /// The id of a language.
    public string m_language = "";

    /// Raised by the list with the number of alliances in the answer, or 0 if there is none.
    public event Action<int>? Answered;

    public void Answer(int count) => Answered?.Invoke(count);
}
