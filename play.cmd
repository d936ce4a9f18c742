@echo off
rem Builds the game and starts it. Arguments go to the game; play --help lists them.
where dotnet >nul 2>nul || (echo The .NET 10 SDK is missing: https://dotnet.microsoft.com/download & exit /b 1)
dotnet build "%~dp0src\Tarvenor.Game" -c Release --nologo -v quiet >"%TEMP%\tarvenor-build.txt" 2>&1 || (type "%TEMP%\tarvenor-build.txt" & exit /b 1)
dotnet "%~dp0src\Tarvenor.Game\bin\Release\net10.0\Tarvenor.Game.dll" %*
