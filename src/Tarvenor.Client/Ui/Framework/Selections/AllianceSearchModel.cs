namespace Tarvenor.Ui.Framework.Selections;

/// <summary>The criteria of the alliance search.</summary>
public sealed class AllianceSearchModel
{
    /// <summary>The search text, without surrounding blanks.</summary>
    public string m_input = "";
    /// <summary>A language id.</summary>
    public string m_language = "";
    /// <summary>Set by the list while it loads the first results.</summary>
    public bool m_isRunning;

    /// <summary>Raised by the list with the number of alliances in the answer, or 0 if there is none.</summary>
    public event Action<int>? Answered;

    public void Answer(int count)
    {
        m_isRunning = false;
        Answered?.Invoke(count);
    }
}
