namespace Tarvenor.Ui.Framework.Selections;

/// The criteria of the alliance search.
public sealed class AllianceSearchModel
{
    /// The search text, without surrounding blanks.
    public string m_input = "";
    /// A language id.
    public string m_language = "";
    /// Set by the list while it loads the first results.
    public bool m_isRunning;

    /// Raised by the list with the number of alliances in the answer, or 0 if there is none.
    public event Action<int>? Answered;

    public void Answer(int count)
    {
        m_isRunning = false;
        Answered?.Invoke(count);
    }
}
