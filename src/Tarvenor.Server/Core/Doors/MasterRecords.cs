/*
 * Defines JSON bodies that MasterDoor handles with the serializer's default options, so the
 * parameter names, including their case, are the field names that clients see.
 */
namespace Tarvenor.Server.Core.Doors;

/// <summary>The JSON requests and responses of the master server.</summary>
sealed record MasterPlayRequest(string? name, string? password, string? network);

sealed record MasterDirectPlayResponse(
    string gameId, string marketId, int worldId, long accountId, string name, string password, bool guest, bool firstLogin, string url, bool acceptedAdjust,
    long restoredFrom);

sealed record MasterSupportLinkResponse(string sid, string link);

sealed record MasterError(int status, string error);
