namespace Tarvenor.Frame.Services;

/// The base of services that read files instead of asking a server.
public abstract class TvFileService;
