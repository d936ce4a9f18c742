namespace Tarvenor.Frame.Application;

/// <summary>For whom the loading indicator is shown. It goes when nobody holds it any more.</summary>
public enum IndicatorHandleType
{
    Connectivity = 0,
    Socket = 1,
    StartupData = 2,
    WorldMap = 3,
    Shop = 4,
    WaitingForResponse = 5,
    SocialNetworkSignIn = 6,
    DungeonInfo = 8,
    RallyInfo = 9,
    Reinforcement = 10,
    Chat = 11,
}
