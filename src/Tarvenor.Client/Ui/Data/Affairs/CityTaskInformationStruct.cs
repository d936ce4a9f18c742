namespace Tarvenor.Ui.Data.Affairs;

/// <summary>A work in the city, or a place where nobody works.</summary>
public struct CityTaskInformationStruct
{
    public CityTaskActionType m_actionType;
    /// <summary>0..1, asked again and again.</summary>
    public Func<float>? m_progressUpdateFunction;
    /// <summary>On the server's clock.</summary>
    public long m_taskEndTime;
    public string? m_additionalInformation;
    public UiAffairsCategory m_category;
    public string? m_name;
    public Action m_command;
    public long m_queueId;
    public bool m_isPremium;
}
