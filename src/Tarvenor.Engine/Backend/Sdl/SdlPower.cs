using SDL;
using static SDL.SDL3;

namespace Tarvenor.Engine;

/// <summary>Asks the operating system for the state of the battery. Needs no window.</summary>
static unsafe class SdlPower
{
    /// <summary>The level is null if the system reports none, as without a battery.</summary>
    public static (bool Charging, int? Percent) Read()
    {
        int percent = -1;
        bool drains = SDL_GetPowerInfo(null, &percent) == SDL_PowerState.SDL_POWERSTATE_ON_BATTERY;
        return (!drains, percent < 0 ? null : percent);
    }
}
