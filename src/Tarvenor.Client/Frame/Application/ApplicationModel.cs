using Tarvenor.Frame.Devices;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Chats;
using Tarvenor.Net.Push;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Frame.Application;

/// <summary>The state of the whole program: which scene is shown, what it is connected to, and what the player is doing.</summary>
public sealed class ApplicationModel : TvModel, IPostConstruct
{
    public enum ApplicationStatusType
    {
        Login = 0,
        Resume = 1,
        InGame = 2,
    }

    bool m_isInternetReachable, m_isHttpConnected, m_isSocketConnected, m_isStompConnected, m_isChatConnected, m_forceStompReconnect, m_isGoingIn;

    [Inject] public IStartupDataService StartupDataService { get; set; }
    [Inject] public ConnectivityChangedSignal ConnectivityChangedSignal { get; set; }
    [Inject] public SceneUnloadedSignal SceneUnloadedSignal { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public WmEnableStrategicMapSignal EnableStrategicMapSignal { get; set; }
    [Inject] public ShowLoadingIndicatorSignal ShowLoadingIndicatorSignal { get; set; }
    [Inject] public NotificationConnectionManager NetworkConnectionManager { get; set; }
    [Inject] public IChatConnectionManager ChatConnectionManager { get; set; }
    [Inject] public ChatConnectionChangedSignal ChatConnectionChangedSignal { get; set; }

    /// <summary>From the wish for another scene until it stands.</summary>
    public bool InSceneTransition { get; set; }
    public bool IgnoreCameraFadeForNextSceneTransition { get; set; }
    public string CurrentSceneName { get; set; } = GameConfig.Scenes[0];
    /// <summary>Empty while no other scene is on its way.</summary>
    public string NextSceneName { get; set; } = "";
    public bool IsChatWindowIsOpen { get; set; }
    public bool IsWorldmapSceneCached { get; set; }
    public bool IsOrbitSceneCached { get; set; }
    public ApplicationStatusType ApplicationStatus { get; set; }
    public bool OnStrategicMap { get; set; }

    /// <summary>No game scene has been shown since the program began, or since the last logout.</summary>
    public bool IsBeforeFirstScene => CurrentSceneName == GameConfig.SCENE_MAIN_UI;
    /// <summary>Nobody has asked for a game scene yet. The login screen tells of all failures and makes the next attempt;
    /// later it only waits for the scene.</summary>
    public bool IsFirstLogin => IsBeforeFirstScene && !m_isGoingIn;
    public bool InsideCity => CurrentSceneName == GameConfig.SCENE_ORBIT;
    public bool OnMap => CurrentSceneName == GameConfig.SCENE_WORLDMAP;
    /// <summary>With enough memory, city and world map stay loaded together.</summary>
    public static bool LoadScenesAdditive => Device.MemoryMb >= ApplicationInfo.AdditiveSceneLoadingThreshold;

    public bool IsFullConnectivity => m_isInternetReachable && m_isHttpConnected && m_isSocketConnected && m_isStompConnected;
    public bool IsHttpConnected { get => m_isHttpConnected; set => Change(ref m_isHttpConnected, value); }
    public bool IsSocketConnected { get => m_isSocketConnected; set => Change(ref m_isSocketConnected, value); }

    public bool IsInternetReachable
    {
        get => m_isInternetReachable;
        set
        {
            if (!Change(ref m_isInternetReachable, value)) return;
            if (value) OpenLostConnections();
            else CloseForLostInternet();
        }
    }

    /// <summary>Each time the pushes can flow, the player's whole state is asked for: nothing may be missing between them.</summary>
    public bool IsSTOMPConnected
    {
        get => m_isStompConnected;
        set
        {
            if (!Change(ref m_isStompConnected, value) || !value) return;
            ShowLoadingIndicatorSignal.Dispatch(true, IndicatorHandleType.StartupData);
            StartupDataService.Renew();
        }
    }

    public bool IsChatConnected
    {
        get => m_isChatConnected;
        set
        {
            if (m_isChatConnected == value) return;
            m_isChatConnected = value;
            ChatConnectionChangedSignal.Dispatch();
        }
    }

    public void PostConstruct()
    {
        SwitchSceneSignal.Prehooks += _ => InSceneTransition = m_isGoingIn = true;
        SceneSwitchedSignal.Prehooks += () => InSceneTransition = false;
        SceneUnloadedSignal.AddListener(OnSceneUnloaded);
        EnableStrategicMapSignal.AddListener(parameters => OnStrategicMap = parameters.m_enable);
    }

    public bool IsSceneCached(string sceneName) => sceneName switch
    {
        GameConfig.SCENE_WORLDMAP => IsWorldmapSceneCached,
        GameConfig.SCENE_ORBIT => IsOrbitSceneCached,
        _ => false,
    };

    public static LoadMode DetermineLoadSceneMode(string sceneName) =>
        sceneName is GameConfig.SCENE_ORBIT or GameConfig.SCENE_WORLDMAP && LoadScenesAdditive ? LoadMode.Additive : LoadMode.Single;

    bool Change(ref bool flag, bool value)
    {
        if (flag == value) return false;
        flag = value;
        ConnectivityChangedSignal.Dispatch(IsFullConnectivity);
        return true;
    }

    void CloseForLostInternet()
    {
        if (!m_forceStompReconnect) ChatConnectionManager.CloseConnection(force: false);
        m_forceStompReconnect = true;
    }

    void OpenLostConnections()
    {
        if (!m_forceStompReconnect) return;
        NetworkConnectionManager.RecreateStompConnection(force: false);
        ChatConnectionManager.CreateConnection();
        m_forceStompReconnect = false;
    }

    void OnSceneUnloaded(string sceneName)
    {
        if (sceneName == GameConfig.SCENE_ORBIT) IsOrbitSceneCached = false;
        if (sceneName == GameConfig.SCENE_WORLDMAP) IsWorldmapSceneCached = false;
    }
}
