namespace MainGame;

/// <summary>How large cards are shown.</summary>
public static class CardSizes
{
    private static float fit = 1;

    extension(GameHelper)
    {
        /// <summary>The size of a board unit on the reference canvas.</summary>
        public static float size => 0.832f;

        /// <summary>A factor on top for the cards in the tray.</summary>
        public static float selectTargetSize => 1;

        /// <summary>What the play screen multiplies the size by to fit the window.</summary>
        public static float targetSize
        {
            get => fit;
            set => fit = value;
        }
    }
}
