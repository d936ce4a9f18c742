namespace Tarvenor.Ui.Widgets.Values;

/// <summary>Marks a text as one datum of a guardian. It knows no guardian itself, so a refresh leaves the text as its builder or owner wrote it.</summary>
public sealed class UiGuardianValue : UiTextValue
{
    public enum DataType
    {
        Invalid = -1,
        Name = 0,
        ClassName = 1,
        Level = 2,
        MaterialCurrent = 3,
        MaterialMaximum = 4,
        XpCurrent = 5,
        XpMaximum = 6,
        CapturedBy = 7,
    }

    [Authored] public DataType m_dataType;

    public void Set(DataType type)
    {
        if (type == m_dataType) return;
        m_dataType = type;
        NotifyDirty();
    }
}
