namespace Tarvenor.Frame.Services;

/// <summary>The base of services that read files instead of asking a server.</summary>
public abstract class TvFileService;
