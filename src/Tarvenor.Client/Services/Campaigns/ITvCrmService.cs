namespace Tarvenor.Services.Campaigns;

/// Fetches campaigns from the game server.
public interface ITvCrmService : ICrmNetwork;
