namespace Tarvenor.Ui.Data.Affairs;

/// A work in the city, or a place where nobody works.
public struct CityTaskInformationStruct
{
    public CityTaskActionType m_actionType;
    /// 0..1, asked again and again.
    public Func<float>? m_progressUpdateFunction;
    /// On the server's clock.
    public long m_taskEndTime;
    public string? m_additionalInformation;
    public UiAffairsCategory m_category;
    public string? m_name;
    public Action m_command;
    public long m_queueId;
    public bool m_isPremium;
}
