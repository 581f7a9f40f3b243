namespace MainGame;

/// <summary>How long a word mission lasts.</summary>
public enum TaskType { Daily = 1, Weekly }
