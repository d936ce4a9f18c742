namespace Tarvenor.Services.Trackers;

/// <summary>Names of the loading steps between the start of the program and the city.</summary>
public static class LoadingSteps
{
    public const string STATIC_DATA_RECEIVED = "Static Data received";
    public const string DYNAMIC_DATA_RECEIVED = "Dynamic Data received";
    public const string LOGIN_SUCCESSFUL = "Login successful";
    public const string CITY_LOADED = "City loaded";
    public const string ASSET_BUNDLE_LOADED = "Asset-Bundle '{0}' loaded";
}
