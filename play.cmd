@echo off
rem Builds the game and starts it. Arguments go to the game; play --help lists them.
where dotnet >nul 2>nul || (echo The .NET 10 SDK is missing: https://dotnet.microsoft.com/download & exit /b 1)
if not exist "%~dp0artifacts\game\Tarvenor.Game.dll" echo Building the game for the first time. This takes up to three minutes.
rem Machine code made ahead shortens each start. Its compiler is a package that cannot be had for every machine.
dotnet publish "%~dp0src\Tarvenor.Game" -c Release --use-current-runtime -p:PublishReadyToRun=true -o "%~dp0artifacts\game" --nologo -v quiet >nul 2>&1
if errorlevel 1 dotnet publish "%~dp0src\Tarvenor.Game" -c Release --use-current-runtime -o "%~dp0artifacts\game" --nologo -v quiet >"%TEMP%\tarvenor-build.txt" 2>&1
if errorlevel 1 (type "%TEMP%\tarvenor-build.txt" & exit /b 1)
dotnet "%~dp0artifacts\game\Tarvenor.Game.dll" %*
